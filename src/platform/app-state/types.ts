export type AppActivity = 'active' | 'background' | 'inactive';

export type AppStateFacility = {
  getAppState(): AppActivity;
  /** Returns the function that ends the subscription. */
  onAppStateChange(listener: (state: AppActivity) => void): () => void;
};
