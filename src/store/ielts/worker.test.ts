import { describeRequests } from '../testing/requests';
import { assignments, config, groups, tests, toeflSkills, toeflTests } from './slice';

const list = [{ id: 'a', info: {} }];
const sections = { sectionListening: { type: 1 }, sectionReading: null, sectionWriting: null };
const latest = { tells: 'nobody', latest: true } as const;

describeRequests('IELTS mock tests', {
  packages: {
    action: groups.action,
    reply: { data: list },
    keeps: ({ ielts: { data, isLoadingIeGroup } }) => [data, isLoadingIeGroup],
    success: [list, false],
    failure: [[], false],
    ...latest,
  },
  'tests of a package': {
    action: tests.action,
    reply: { data: { data: list, ...sections } },
    keeps: ({ ielts: { result, sectionListening, isLoadingIeGroup } }) => [
      result,
      sectionListening,
      isLoadingIeGroup,
    ],
    success: [{ data: list, ...sections }, { type: 1 }, false],
    failure: [[], null, false],
    ...latest,
  },
  'sections of a test': {
    action: config.action,
    reply: { data: sections },
    keeps: ({ ielts: { detail, sectionListening, isLoadingIeGroup } }) => [
      detail,
      sectionListening,
      isLoadingIeGroup,
    ],
    success: [sections, { type: 1 }, false],
    failure: [{}, null, false],
    ...latest,
  },
  'TOEFL skills': {
    action: toeflSkills.action,
    reply: list,
    keeps: state => state.ielts.listOfSkill,
    success: list,
    failure: [],
    ...latest,
  },
  'TOEFL tests': {
    action: toeflTests.action,
    reply: list,
    keeps: state => state.ielts.listOfTest,
    success: list,
    failure: [],
    ...latest,
  },
  'what the school gave': {
    action: assignments.action,
    reply: { data: list },
    keeps: ({ ielts: { itelsMission, isLoadingIMiss } }) => [itelsMission, isLoadingIMiss],
    success: [list, false],
    failure: [[], false],
    ...latest,
  },
});
