// The package serves phones and browsers alike.
export { setStringAsync as writeClipboard } from 'expo-clipboard';
