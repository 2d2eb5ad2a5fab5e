/** What this release is called. app.config.ts stamps it on the phone builds. */
export const release = { versionName: '1.0.0', buildNumber: 274 };
