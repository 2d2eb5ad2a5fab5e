/** A knowledge item of a subject that holds bookmarked questions. */
export interface BookmarkKnowledgeItem {
  knowledgeId: string;
  subjectId: string;
  knowledgeName: string;
  totalQuestion: number;
}

export interface BookmarkQuestion {
  questionNumber: number | string;
  /** HTML, as are the options' names and the explanation. */
  question: string;
  options: { name: string; isAnswer: boolean }[];
  explain: string;
  /** Empty when the question has no concept card, or no lecture. */
  flashcardId: string;
  flashcardVideo: string;
}

/** One page: at most ten. */
export interface BookmarkPage<Item> {
  datas?: Item[];
  totalQuestion?: number;
}
