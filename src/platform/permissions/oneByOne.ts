import type { Permission, PermissionStatus, Permissions } from './types';

type Answers = Partial<Record<Permission, PermissionStatus>>;

export const oneByOne =
  (
    ask: (permission: Permission, answers: Answers) => Promise<PermissionStatus>,
  ): Permissions['requestPermissions'] =>
  async <Asked extends Permission>(permissions: readonly Asked[]) => {
    const answers = {} as Record<Asked, PermissionStatus>;
    for (const permission of permissions) answers[permission] = await ask(permission, answers);
    return answers;
  };
