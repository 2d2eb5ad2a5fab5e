// To write: see docs/question-pages.md.
export {};
