const STATUS: Record<number, [name: string, color: string] | undefined> = {
  0: ['To do', '#6c757d'],
  1: ['Doing', '#ffc107'],
  2: ['Completed', '#dc3545'],
  3: ['Redo', '#6c757d'],
  4: ['Checkpoint', '#17a2b8'],
  5: ['Not yet start', '#6c757d'],
};

/** What a mock test or a section is called in its state, and the colour for it. */
export const statusLook = (status: number) => {
  const [name = '', color = '#58B8C8'] = STATUS[status] ?? [];
  return { name, color };
};

export const SECTIONS: Record<number, string | undefined> = {
  1: 'Listening',
  2: 'Reading',
  3: 'Writing',
};
