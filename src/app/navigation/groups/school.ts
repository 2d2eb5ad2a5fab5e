/*
 * Maps the routes for school work to their screens: missions, lectures, courseware, homework,
 * exams and their results. The components come from feature folders and from `@/modules`, but the
 * navigator treats them alike, through `getComponent`. The index merges this group with the others
 * for signed-in users without looking at the kind of account, so being listed here doesn't limit a
 * route to school accounts.
 */
import { DigitalClassroom, VirtualScreen } from '@/components/classroom';
import { EmptyCard } from '@/components/common/assignments/SchoolPause';
import { CourseWareDocument } from '@/components/common/documents/CourseWareDocument';
import { ViewDocumentCourseWare } from '@/components/common/documents/ViewDocumentCourseWare';
import {
  ClassListScreen,
  HomeWorkShareFile,
  HomeWorkShareFileByType,
  HomeworkListScreen,
  SchoolTabResultSharedFile,
} from '@/components/homework';
import {
  IeltsMission,
  IeltsRoutes,
  IeltsSchoolDetail,
  IeltsSchoolPlayingMobile,
} from '@/components/ielts';
import {
  DetailCourseWare,
  LectureElectronicDocumentScreen,
  LectureElectronicExamScreen,
  LectureElectronicInfoScreen,
  LectureElectronicStepScreen,
  LectureEletronicScreen,
  MyLesson,
} from '@/components/lectures';
import { MissionDetailScreen, MissionScreen } from '@/components/missions';
import {
  ExamProblemScreen,
  ExamSchoolScreen,
  ExamSuggestedScreen,
} from '@/components/school-exams';
import {
  AssigmentCorePlaying,
  AssigmentCoreResult,
  HomeWorkCamera,
  HomeWorkPDF2025,
  HomeWorkPdf,
  SchoolCorePlaying,
  SchoolCoreResult,
  SchoolResultPDF,
  SchoolResultPDF2025,
  SchoolResultPmg,
} from '@/modules';
import { LockedScreenOptions, type RouteGroup } from '@/shared/navigation/options';
import type { SchoolRoutes } from '@/shared/navigation/routes';

/**
 * Made once on import and shared by the entries below that name it, so it must hold nothing that
 * depends on one route or its parameters. A route that needs something different should get an
 * object of its own.
 */
const options = LockedScreenOptions();

/**
 * The keys are matched letter for letter, so their spelling is part of the contract: the mission
 * list opens as `MissonScreen`, though its component is `MissionScreen`. Two names may lead to one
 * component, as `ElectronicLectures` and `DetailLesson` do with `LectureElectronicInfoScreen`; a
 * change there shows on both routes. Options belong to the entry, not to the component:
 * `HomeWorkPdf` takes the shared locked options, while `MyLesson` sets none. A new screen that
 * needs them has to name `options` itself.
 */
export const School: RouteGroup<SchoolRoutes> = {
  MissonScreen: { getComponent: () => MissionScreen },
  MissonDetail: { getComponent: () => MissionDetailScreen },
  DigitalClassroom: { getComponent: () => DigitalClassroom },
  MyLesson: { getComponent: () => MyLesson },
  DigitalDocument: { getComponent: () => LectureElectronicDocumentScreen },
  DigitalLesson: { getComponent: () => LectureEletronicScreen },
  ElectronicLectures: { getComponent: () => LectureElectronicInfoScreen },
  DetailLesson: { getComponent: () => LectureElectronicInfoScreen },
  DigitalExam: { getComponent: () => LectureElectronicStepScreen },
  TakeExam: { getComponent: () => LectureElectronicExamScreen },
  DetailCourseWare: { getComponent: () => DetailCourseWare },
  CourseWareDocument: { getComponent: () => CourseWareDocument },
  ListClassUser: { getComponent: () => ClassListScreen },
  IeltsMission: { getComponent: () => IeltsMission },
  HomeWorkPDF2025: { getComponent: () => HomeWorkPDF2025 },
  IeltsSchoolDetail: { getComponent: () => IeltsSchoolDetail },
  IeltsSchoolPlayingMobile: { getComponent: () => IeltsSchoolPlayingMobile },
  ExamSchoolScreen: { getComponent: () => ExamSchoolScreen },
  ExamSchoolProblem: { getComponent: () => ExamProblemScreen },
  ExamSuggestedScreen: { getComponent: () => ExamSuggestedScreen },
  ListHomeWork: { getComponent: () => HomeworkListScreen },
  // Screens show the card over themselves. By its name alone it has nothing to show.
  SchoolPause: { getComponent: () => EmptyCard },
  SchoolResultPDF2025: { getComponent: () => SchoolResultPDF2025, options },
  SchoolTabResultSharedFile: { getComponent: () => SchoolTabResultSharedFile, options },
  SchoolResultPDF: { getComponent: () => SchoolResultPDF, options },
  AssigmentCorePlaying: { getComponent: () => AssigmentCorePlaying, options },
  AssigmentCoreResult: { getComponent: () => AssigmentCoreResult, options },
  HomeWorkCamera: { getComponent: () => HomeWorkCamera, options },
  HomeWorkPdf: { getComponent: () => HomeWorkPdf, options },
  SchoolResultPmg: { getComponent: () => SchoolResultPmg },
  VirtualScreen: { getComponent: () => VirtualScreen },
  SchoolCorePlaying: { getComponent: () => SchoolCorePlaying, options },
  SchoolCoreResult: { getComponent: () => SchoolCoreResult, options },
  ViewDocumentCourseWare: { getComponent: () => ViewDocumentCourseWare },
  IeltsRoutes: { getComponent: () => IeltsRoutes },
  HomeWorkShareFile: { getComponent: () => HomeWorkShareFile, options },
  HomeWorkShareFileByType: { getComponent: () => HomeWorkShareFileByType, options },
};
