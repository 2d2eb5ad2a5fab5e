import { View } from 'react-native';

/** Takes a share of the free space; 0 counts as 1. Public, unused here. */
export const Spacer = ({ flex }: { flex?: number }) => <View style={{ flex: flex || 1 }} />;
