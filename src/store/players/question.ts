/** Questions as the players' services hand them out: alone, or several about one passage. */
import type { CodeOf } from '@/shared/constants/enums';
import { refusal } from './accept';

export const TypeData = { Single: 0, Group: 1 } as const;
export type TypeData = CodeOf<typeof TypeData>;

type Id = string | number;

export type QuestionReply<Question extends object, Key extends string> = {
  typeData?: TypeData;
  dataStandard?: Question;
  dataMaterial?: { dataMix?: object } & { [List in Key]?: Question[] };
};

const asText = (id: unknown) => String(id ?? '');

/**
 * The question of a reply, or null when it holds none. Each service keeps the questions of a group
 * under a key of its own. Without a step id the first one is meant; an unknown id leaves only the
 * passage.
 */
export const questionOf = <
  Key extends 'listStep' | 'datas' | 'data',
  Question extends { stepId?: Id },
>(
  reply: QuestionReply<Question, Key> | null | undefined,
  key: Key,
  stepId: Id | undefined,
): Question | null => {
  if (reply?.typeData === TypeData.Single) return reply.dataStandard ?? null;
  if (reply?.typeData !== TypeData.Group) return null;
  const material = reply.dataMaterial;
  const steps = material?.[key] as Question[] | undefined;
  if (!Array.isArray(steps)) return null;
  const wanted = asText(stepId);
  const step = wanted ? steps.find(one => asText(one.stepId) === wanted) : steps[0];
  return { ...step, dataMix: material?.dataMix } as unknown as Question;
};

/** An error record has no question in it, and neither has a group without the wanted one. */
export const acceptQuestion =
  <Key extends 'listStep' | 'datas' | 'data'>(key: Key) =>
  (
    reply: QuestionReply<{ stepId?: Id }, Key>,
    { params }: { params: { stepId: Id | undefined } },
  ): void => {
    if (questionOf(reply, key, params.stepId)?.stepId === undefined) throw refusal(reply);
  };

/** The questions of a result, one after another; those of a group share its passage. */
export const flattenQuestions = <Question extends { stepId?: Id }>(
  entries: readonly QuestionReply<Question, 'data'>[] | null | undefined,
): Question[] =>
  (entries ?? []).flatMap(({ typeData, dataStandard, dataMaterial }) => {
    if (typeData === TypeData.Single) return dataStandard ?? [];
    if (typeData !== TypeData.Group || !dataMaterial) return [];
    const { dataMix } = dataMaterial;
    return ((dataMaterial.data ?? []) as Question[]).map(question => ({ ...question, dataMix }));
  });
