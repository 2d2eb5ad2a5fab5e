import commandHandler from '../generated/scripts/commandHandler';
import { script } from '@/shared/pages/html';

/** Serves every command of `QuestionPageCommands`. */
export const getScriptResultJs = () => script(commandHandler);
