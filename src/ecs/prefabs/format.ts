/** The prefab file: `3DRes/EcsPrefabRes/Conventional/Prefab.json`. */
export interface PrefabFile {
  list: PrefabEntry[];
}

/** What an entity is made of. */
export interface PrefabEntry {
  name: string;
  isSp: boolean;
  /** Others are left out. */
  isPrefab: boolean;
  /** In the order in which the entity gets them; systems act on each as it arrives. */
  list: ComponentEntry[];
}

export interface ComponentEntry {
  /** Of the class. */
  name: string;
  /** By the names of its fields; those left out keep their first values. */
  component: object;
}
