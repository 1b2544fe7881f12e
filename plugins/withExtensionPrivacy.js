// Apple asks each program in an app why it uses certain interfaces, and expo-sharing's extension doesn't tell. This
// plugin must stand before expo-sharing, which makes the extension: the last plugin in the list runs first.
const { withXcodeProject } = require('expo/config-plugins');
const { writeFileSync } = require('node:fs');
const path = require('node:path');
const plist = require('@expo/plist').default;

const extension = 'expo-sharing-extension';
const file = 'PrivacyInfo.xcprivacy';
const reasons = {
  NSPrivacyAccessedAPICategoryUserDefaults: ['1C8F.1'],
  NSPrivacyAccessedAPICategoryFileTimestamp: ['C617.1'],
};

module.exports = config =>
  withXcodeProject(config, mod => {
    const project = mod.modResults;
    const { PBXNativeTarget, PBXResourcesBuildPhase } = project.hash.project.objects;
    const target = Object.values(PBXNativeTarget).find(entry => entry.name?.replaceAll('"', '') === extension);
    const phase = target?.buildPhases.map(({ value }) => PBXResourcesBuildPhase[value]).find(Boolean);
    if (!phase) throw new Error('The extension has changed: adapt plugins/withExtensionPrivacy.js.');
    const added = project.addFile(file, project.findPBXGroupKey({ name: extension }), {
      lastKnownFileType: 'text.xml',
    });
    // `addFile` gives nothing if the project has the file already.
    if (added) {
      added.uuid = project.generateUuid();
      added.group = 'Resources';
      project.addToPbxBuildFileSection(added);
      phase.files.push({ value: added.uuid, comment: `${file} in Resources` });
    }
    writeFileSync(
      path.join(mod.modRequest.platformProjectRoot, extension, file),
      plist.build({
        NSPrivacyTracking: false,
        NSPrivacyCollectedDataTypes: [],
        NSPrivacyAccessedAPITypes: Object.entries(reasons).map(([type, why]) => ({
          NSPrivacyAccessedAPIType: type,
          NSPrivacyAccessedAPITypeReasons: why,
        })),
      }),
    );
    return mod;
  });
