/** The prefabs that have a model (a file with a tree of 3D nodes), and the paths of these files. */
const PREFAB_FOLDER = "3DRes/EcsPrefabRes/Conventional";

export const MapPrefabList = [
  "CameraRoot",
  "Map_Map1_Map1",
  "Map_Map1_Map2",
  "Map_Map1_Map3",
  "Map_Map1_Map4",
  "Map_Map1_Map5",
  "Map_Map1_Map",
  "Map_Map1_SkinBg",
  "Map_Map1_SpaceMap",
] as const;

type MapPrefabName = (typeof MapPrefabList)[number];

export class MapPrefabPaths {
  static readonly PrefabJson = `${PREFAB_FOLDER}/Prefab.json`;

  /** Path of a prefab's model; null if it has none. */
  static GetRes(name: MapPrefabName): string;
  static GetRes(name: string): string | null;
  static GetRes(name: string) {
    return MapPrefabList.some((listed) => listed === name) ? `${PREFAB_FOLDER}/${name}.lh` : null;
  }
}
