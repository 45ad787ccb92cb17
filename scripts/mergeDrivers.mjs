// Tells git how to merge the files that `.gitattributes` names. Runs after each install; worktrees share the settings.
import { spawnSync } from 'node:child_process';

const drivers = {
  catalog: { name: 'texts by their key', driver: 'node scripts/lib/mergeCatalog.mjs %O %A %B' },
  generated: { name: 'ours, until `npm run codegen` writes them anew', driver: 'true' },
};
for (const [merge, settings] of Object.entries(drivers)) {
  for (const [key, value] of Object.entries(settings)) spawnSync('git', ['config', `merge.${merge}.${key}`, value]);
}
