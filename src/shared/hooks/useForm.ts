import { useState } from 'react';

type Rule<Field extends string> = readonly [
  holds: (text: string, all: Record<Field, string>) => boolean,
  message: string,
];
export type Rules<Field extends string> = Record<Field, readonly Rule<Field>[]>;

/** What the first broken rule of a field says; the empty text when all hold. */
export const firstError = <Field extends string>(
  rules: Rules<Field>,
  name: Field,
  all: Record<Field, string>,
): string => rules[name].find(([holds]) => !holds(all[name], all))?.[1] ?? '';

type Form<Field extends string> = {
  rules: Rules<Field>;
  initial: Record<Field, string>;
  /** Called only when every rule holds. */
  onSubmit: (values: Record<Field, string>) => void;
};

/**
 * Holds the texts of a form. Messages wait for the first attempt to send it; from then on they
 * follow every keystroke. Spread `field(name)` into a `FormTextInput`.
 */
export const useForm = <Field extends string>({ rules, initial, onSubmit }: Form<Field>) => {
  const [values, setValues] = useState(initial);
  const [tried, setTried] = useState(false);
  const errorOf = (name: Field) => firstError(rules, name, values);

  return {
    values,
    errorOf,
    field: (name: Field) => ({
      value: values[name],
      onChangeText: (text: string) => setValues(all => ({ ...all, [name]: text })),
      error: tried ? errorOf(name) : '',
    }),
    submit: () => {
      setTried(true);
      if ((Object.keys(rules) as Field[]).every(name => !errorOf(name))) onSubmit(values);
    },
  };
};
