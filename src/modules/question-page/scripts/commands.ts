import { script } from '@/shared/pages/html';
import commandHandler from '../generated/scripts/commandHandler';

/** Serves every command of `QuestionPageCommands`. */
export const getScriptResultJs = () => script(commandHandler);
