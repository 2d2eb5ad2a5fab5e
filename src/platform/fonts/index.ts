// The package serves phones and browsers alike.
export { useFonts } from 'expo-font';
