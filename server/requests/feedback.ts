/*
 * Takes posts of feedback at one gateway path and answers that they succeeded, keeping nothing of
 * what they say. The key that a post must carry is also exported among the secrets.
 */
import { randomUUID } from 'node:crypto';
import { MF_API_GATEWAY_URL } from '../../src/common/model';
import { answers, json, type Feature } from '../serve';

/** The gateway's service that hears what people think of the city's services. */
const path = '/gateway/user-feedback';
const key = randomUUID();

/**
 * The 'user-feedback' of the settings, given as Input_Token, makes '/gateway/user-feedback', which
 * is the path of the page.
 */
export const actions = answers({ MF_API_GATEWAY_URL }, { MF_API_GATEWAY_URL: ({ Input_Token }) => `/gateway/${Input_Token}` });

export const pages: Feature['pages'] = {
  [path]: ({ method, headers }) => {
    const isAllowed = method === 'POST' && headers['x-gateway-apikey'] === key;
    return isAllowed ? json({ return: { status: 'Success' } }) : json({}, 401);
  },
};
export const settings = { 'CommonModule.Like_Fav_Path': 'user-feedback' };
export const secrets = { 'CommonModule.Like_Fav_APIKey': key, 'CommonModule.Like_Fav_LoginName': 'city-app' };
