/** The pupil's figures over all their practice. */
export interface AccountStatistic {
  totalQuestion: number;
  /** Questions a second. */
  speed: number;
  /** Seconds. */
  timePractice: number;
  /** Per cent. */
  accuracy: number;
}

/** A simulation of the virtual laboratory. */
export interface LaboratoryItem {
  title: string;
  urlThunbnail: string;
  urlFile: string;
}
