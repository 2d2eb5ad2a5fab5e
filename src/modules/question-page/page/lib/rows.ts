/** The page's own option list: a question's content may hold elements of the same classes. */
export const optionRows = (): JQuery => $('.question-container > .options > .option');

export const CHOSEN_ROW = '.option-container-select';

const CHOSEN = 'option-container-select ans-container-select ans-text-select';

/** One of the rows, or none. */
export const markChosen = (rows: JQuery, chosen: JQuery): void => {
  const others = rows.not(chosen);
  others.add(others.find('*')).removeClass(CHOSEN);
  chosen.addClass('option-container-select');
  chosen.children('.ans-container').addClass('ans-container-select');
  chosen.find('> .ans-container > .ans-text').addClass('ans-text-select');
};
