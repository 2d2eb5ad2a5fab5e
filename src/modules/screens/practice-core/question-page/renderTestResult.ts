import type { TypeApp } from '@/shared/constants/playerEnums';
import type { DataStandard, PageMode } from './contract/question';
import { renderHtml } from './renderHtml';

/** To write: the read-only page of an answered question. */
export const renderTestResult = (
  record: DataStandard,
  typeApp: TypeApp,
  mode: PageMode = {},
): string => renderHtml(record, typeApp, mode);
