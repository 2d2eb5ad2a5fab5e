/** The page's own option list: a question's content may hold elements of the same classes. */
export const optionRows = (): JQuery => $('.question-container > .options > .option');
