/*
 * Opens the profile and registration screens by their registered names.
 */
import { open } from '../../runtime';

export const ProfileModification = () => open('UserManagement.UserSaved_Details_NewEdit');
export const ACT_CreatePublicUser = () => open('UserManagement.RegisterPublicUser');
