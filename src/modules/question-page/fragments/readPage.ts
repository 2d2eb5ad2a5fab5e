import { JSDOM } from 'jsdom';
import { TypeApp } from '@/shared/constants/playerEnums';
import type { DataStandard, PageMode } from '../contract/question';
import { renderHtml } from '../renderHtml';
import { renderTestResult } from '../renderTestResult';

const read = (page: string): Document => new JSDOM(page).window.document;

/** For tests: a question page as a browser reads it, without running its scripts. */
export const questionPage = (
  question: DataStandard,
  mode: PageMode = {},
  typeApp: TypeApp = TypeApp.Velmora,
): Document => read(renderHtml(question, typeApp, mode));

export const resultPage = (
  question: DataStandard,
  mode: PageMode = {},
  typeApp: TypeApp = TypeApp.Velmora,
): Document => read(renderTestResult(question, typeApp, mode));

export const texts = (page: ParentNode, selector: string): string[] =>
  Array.from(page.querySelectorAll(selector), element => element.textContent?.trim() ?? '');

export const attributes = (page: ParentNode, selector: string, name: string): (string | null)[] =>
  Array.from(page.querySelectorAll(selector), element => element.getAttribute(name));
