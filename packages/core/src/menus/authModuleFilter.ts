import type { Module } from '../modules/Module';

/** True for the business modules: everything but the user area. */
export const authModuleFilter = ({ name }: Module): boolean => name !== 'Auth';
