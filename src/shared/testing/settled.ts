/**
 * Lets what is under way come to its end. It counts turns, not milliseconds: on a busy machine 20 ms
 * pass in a single turn, and a store writes one slice of its record in each.
 */
export const settled = async () => {
  for (let turn = 0; turn < 20; turn += 1) await new Promise(resolve => setTimeout(resolve, 1));
};
