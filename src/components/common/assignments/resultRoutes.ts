/*
 * Leads from a kind of content to the screen that shows its result. `resultOpenerOf` gives the
 * name of an opener, and `openResult` turns that name into a route and its parameters. Callers
 * must deal with undefined in between, as `openResult` takes only known openers.
 */
import { AssignmentContentType } from '@/shared/constants/enums';
import { TypeApp } from '@/shared/constants/playerEnums';
import type { ScreenNavigation } from '@/shared/navigation/screen';
import type { Permission } from './viewRule';

const RESULTS = {
  gotoDetail: 'AssigmentCoreResult',
  gotoDetailPDF: 'SchoolResultPDF',
  gotoDetailPmg: 'SchoolResultPmg',
  gotoDetailPDF2025: 'SchoolResultPDF2025',
  gotoDetailSharedFile: 'SchoolTabResultSharedFile',
} as const;

/**
 * Taken from the keys above, so a new entry there widens the type by itself. `SchoolPause` has a
 * prop with such a name too.
 */
export type ResultOpener = keyof typeof RESULTS;

const { regular, pdf, image, camera, docx, pdf2, docx2025, pdf2025, sharefile } =
  AssignmentContentType;

const OPENERS: Record<number, ResultOpener | undefined> = {
  [regular]: 'gotoDetail',
  [docx]: 'gotoDetail',
  [pdf2]: 'gotoDetail',
  [docx2025]: 'gotoDetail',
  [pdf]: 'gotoDetailPDF',
  [image]: 'gotoDetailPmg',
  [camera]: 'gotoDetailPmg',
  [pdf2025]: 'gotoDetailPDF2025',
  [sharefile]: 'gotoDetailSharedFile',
};

/** Which result a kind of content has; other kinds have none. */
export const resultOpenerOf = (contentType: number): ResultOpener | undefined =>
  OPENERS[contentType];

interface OpenedResult {
  assignId: string;
  title: string;
  permissionViewResult: Permission;
}

/** `open` is the navigation's `navigate`, or `replace` for players that have just handed in. */
export const openResult = (
  open: ScreenNavigation['navigate'],
  opener: ResultOpener,
  result: OpenedResult,
): void => {
  const name = RESULTS[opener];
  // This screen gets only the id and `typeApp`; the others also get title and permission.
  // Comparing the name narrows its type, so each call is checked against its own routes.
  if (name === 'AssigmentCoreResult') {
    const { assignId } = result;
    open(name, { assignId, typeApp: TypeApp.Velmora, statusbar: 'light-content' });
  } else open(name, { ...result, statusbar: 'light-content' });
};
