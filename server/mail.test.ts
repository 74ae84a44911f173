/*
 * Checks that a device gets 50 of 60 different mails through, that repeating one of those still
 * counts as sent, and that another device isn't held up.
 */
import { expect, test } from 'vitest';
import { EmailRequest } from '../src/common/model';
import { create } from '../src/runtime/objects';
import { sendTo } from './mail';
import { beginSession } from './sessions';

test('nobody fills a mailbox of the city, nor keeps others from writing there', () => {
  const write = (device: string, message: string) =>
    sendTo('info@city.example', { EmailRequest: create(EmailRequest, { message }) }, beginSession(device));
  const went = Array.from({ length: 60 }, (_, i) => write('a loud phone', `Number ${i}`)).filter(Boolean);
  expect([went.length, write('a loud phone', 'Number 1'), write('a quiet phone', 'Hello')]).toEqual([50, true, true]);
});
