/** A tick or cross of the teacher. */
export interface Mark {
  /** Of its corner, from the corner of the page as drawn: with a unit, or in pixels. */
  top?: number | string;
  left?: number | string;
  /** 1 right, 2 wrong */
  correct?: number | string;
}

export interface MarkedPage {
  imgSrc: string;
  points?: Mark[];
}
