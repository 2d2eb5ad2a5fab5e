export type ReportedQuestion = { questionNumber: string | number; subjectId: string };

export type ReportFormProps = { question: ReportedQuestion; close: () => void };
