export type PushMessage = {
  title?: string;
  body?: string;
  /** What the app is to do with it. Comes from outside: check before use. */
  data?: Record<string, unknown>;
};

/** Where the app was when its user pressed a notification. */
export type PressedFrom = 'foreground' | 'background' | 'closed';

export type PushMessages = {
  /**
   * Asks for the permissions and prepares the channel. Answers with the device's token, or null
   * when the user refuses or this build has no push messages.
   */
  registerForPush(senderId: string): Promise<string | null>;
  /** Messages that arrive while the app is open; nothing shows unless `showNotification` does. */
  onPushMessage(listener: (message: PushMessage) => void): () => void;
  /** Messages that Android received, and has shown, while the app was in the background. */
  onBackgroundMessage(listener: (message: PushMessage) => void): () => void;
  /** The press that started the app is reported at once, to the first listener. */
  onNotificationPress(listener: (data: PushMessage['data'], from: PressedFrom) => void): () => void;
  showNotification(message: PushMessage): Promise<void>;
};
