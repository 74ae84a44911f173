import { getNetworkStateAsync, NetworkStateType } from 'expo-network';

export const isOnWifi = async () => (await getNetworkStateAsync()).type === NetworkStateType.WIFI;
/** A phone that can't tell is taken to be. */
export const isConnected = async () => (await getNetworkStateAsync()).isConnected !== false;
