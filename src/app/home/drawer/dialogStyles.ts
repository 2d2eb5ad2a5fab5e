import { StyleSheet } from 'react-native';
import { RFFonsize } from '@/shared/theme/sizing';

/** A box in the middle of a dimmed screen. */
export const dialogStyles = StyleSheet.create({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  box: {
    width: '85%',
    maxWidth: 420,
    alignItems: 'center',
    gap: 14,
    padding: 20,
    borderRadius: 12,
    backgroundColor: '#fff',
  },
  title: { fontFamily: 'Nunito-Bold', fontSize: RFFonsize(16), color: '#2B4182' },
  text: {
    fontFamily: 'Nunito-Regular',
    fontSize: RFFonsize(13),
    color: '#444',
    textAlign: 'center',
  },
  bold: { fontFamily: 'Nunito-Bold' },
});
