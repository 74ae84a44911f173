import { getNetworkStateAsync, NetworkStateType } from 'expo-network';

export const isOnWifi = async () => (await getNetworkStateAsync()).type === NetworkStateType.WIFI;
