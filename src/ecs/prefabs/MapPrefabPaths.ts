/** The prefabs that have a model, a tree of nodes in a file of its own, and where those files are. */
const FOLDER = "3DRes/EcsPrefabRes/Conventional";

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
  static readonly PrefabJson = `${FOLDER}/Prefab.json`;

  /** Null for a prefab without a model. */
  static GetRes(name: MapPrefabName): string;
  static GetRes(name: string): string | null;
  static GetRes(name: string) {
    return MapPrefabList.some((one) => one === name) ? `${FOLDER}/${name}.lh` : null;
  }
}
