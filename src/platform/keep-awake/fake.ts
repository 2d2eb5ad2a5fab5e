const reasons = new Set<string>();

/** Stands in for the platform's module: `jest.mock('@/platform/keep-awake', () => require('@/platform/keep-awake/fake'))`. */
export const keepAwake = async (reason: string) => void reasons.add(reason);
export const letSleep = async (reason: string) => void reasons.delete(reason);

export const isAwake = () => reasons.size > 0;
