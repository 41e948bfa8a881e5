import { noteInstallation } from './install.mjs';

// Runs after every installation, whoever has asked for it.
noteInstallation();
