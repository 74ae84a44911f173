/*
 * Reads the device's brand and model once at load; makes random UUIDs.
 */
import * as Crypto from 'expo-crypto';
import * as Device from 'expo-device';

export const brand = Device.brand;
export const model = Device.modelId ?? Device.modelName;
export const newId = () => Crypto.randomUUID();
