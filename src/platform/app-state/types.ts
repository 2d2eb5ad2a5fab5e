export type AppActivity = 'active' | 'background' | 'inactive';

export type AppStateFacility = {
  getAppState(): AppActivity;
  /** Returns the function that ends the subscription. */
  onAppStateChange(listener: (state: AppActivity) => void): () => void;
  /** The system asks for memory. Only iPhones say so; it returns as above. */
  onMemoryWarning(listener: () => void): () => void;
};
