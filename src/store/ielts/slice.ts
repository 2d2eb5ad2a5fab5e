import { asList, requestActions, requestReducer } from '../request/slice';
import type { ApiResponse } from '../request/types';
import type { IeltsAssignment, IeltsConfig, IeltsGroup, IeltsSections, IeltsTests } from './types';

/** FETCH_X_ACTION, FETCH_X_SUCCESS_ACTION, FETCH_X_FAILD_ACTION. */
const actions = <Args extends object, Reply>(name: string) =>
  requestActions(`FETCH_${name}_`, () => ({ data: {} }))<Args & { token?: string }, Reply>(
    'ACTION',
    'SUCCESS_ACTION',
    'FAILD_ACTION',
  );

type Data<Content> = Pick<ApiResponse<Content>, 'data'>;

export const groups = actions<object, Data<IeltsGroup[]>>('IELTS_GROUP');
export const tests = actions<{ id: string }, Data<IeltsTests | []>>('DETAIL_IELTS');
export const config = actions<{ ieltsId: string }, Data<Partial<IeltsConfig>>>('CONFIG_IELTS');
export const toeflSkills = actions<object, unknown[]>('LIST_TOEFL_PRA');
export const toeflTests = actions<object, unknown[]>('LIST_TOEFL_TEST');
export const assignments = actions<object, Data<IeltsAssignment[]>>('LIST_ASSIGN');

export const { action: fetchIeltsGroupAction } = groups;
export const { action: getDetailIeltsAction } = tests;
export const { action: getConfigIeltsAction } = config;
export const { action: getListAssignAction } = assignments;

interface IeltsState extends Required<IeltsSections> {
  isLoadingIMiss: boolean;
  itelsMission: IeltsAssignment[];
  // Nothing here reads these: they belong to the store's public shape.
  isLoadingIeGroup: boolean;
  data: IeltsGroup[];
  /** The tests of a package; an empty list while there is none. */
  result: IeltsTests | [];
  detail: Partial<IeltsConfig>;
  isLoadingToefl: boolean;
  listOfSkill: unknown[];
  isLoadingOfTest: boolean;
  listOfTest: unknown[];
}

const initialState: IeltsState = {
  sectionListening: null,
  sectionReading: null,
  sectionWriting: null,
  isLoadingIeGroup: true,
  data: [],
  result: [],
  detail: {},
  isLoadingToefl: true,
  listOfSkill: [],
  isLoadingOfTest: true,
  listOfTest: [],
  isLoadingIMiss: true,
  itelsMission: [],
};

/** One without its contents says nothing, and would end the screen that lists it. */
export const assignmentsIn = (data: Parameters<typeof asList<IeltsAssignment>>[0]) =>
  asList(data).filter(({ info }) => info);

/** The sections always belong to the reply that came last. */
const sectionsOf = (data: object): Required<IeltsSections> => {
  const {
    sectionListening = null,
    sectionReading = null,
    sectionWriting = null,
  }: IeltsSections = data;
  return { sectionListening, sectionReading, sectionWriting };
};

export const ieltsReducer = requestReducer(initialState, on => {
  on(groups, {
    busy: 'isLoadingIeGroup',
    success: ({ data }) => ({ data: asList(data) }),
  });
  on(tests, {
    busy: 'isLoadingIeGroup',
    success: ({ data }) => ({ result: data, ...sectionsOf(data) }),
  });
  on(config, {
    busy: 'isLoadingIeGroup',
    success: ({ data }) => ({ detail: data, ...sectionsOf(data) }),
  });
  on(toeflSkills, { busy: 'isLoadingToefl', keeps: 'listOfSkill' });
  on(toeflTests, { busy: 'isLoadingOfTest', keeps: 'listOfTest' });
  on(assignments, {
    busy: 'isLoadingIMiss',
    success: ({ data }) => ({ itelsMission: assignmentsIn(data) }),
    failure: { itelsMission: [] },
  });
});
