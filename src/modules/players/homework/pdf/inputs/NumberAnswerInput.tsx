import { useEffect, useRef } from 'react';
import { AnswerButton, AnswerField, type AnswerInputProps, type Field, InputTitle } from './parts';

/** Until the sheet has come up: a browser would scroll it there by force. */
const SLIDE = 300;

export const NumberAnswerInput = ({
  question,
  isOpen,
  onChange,
  onAnswer,
}: AnswerInputProps & { isOpen: boolean }) => {
  const text = question.optionText?.[0] ?? '';
  const field = useRef<Field>(null);
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => field.current?.focus(), SLIDE);
    return () => clearTimeout(timer);
  }, [isOpen]);

  return (
    <>
      <InputTitle text="Đáp án( Điền số )" />
      <AnswerField
        ref={field}
        placeholder="Nhập đáp án"
        value={text}
        onChangeText={next => onChange({ optionText: [next] })}
      />
      <AnswerButton
        onPress={() => {
          onChange({ optionText: [text] });
          onAnswer();
        }}
      />
    </>
  );
};
