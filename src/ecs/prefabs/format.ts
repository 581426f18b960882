/** Format of the prefab file, `3DRes/EcsPrefabRes/Conventional/Prefab.json`. */
export interface PrefabFile {
  list: PrefabEntry[];
}

/** A prefab: the components of a new entity. */
export interface PrefabEntry {
  name: string;
  isSp: boolean;
  /** Only entries with `isPrefab` are loaded. */
  isPrefab: boolean;
  /** Components in the order in which the entity gets them; systems react to each one as it is added. */
  list: ComponentEntry[];
}

export interface ComponentEntry {
  /** Name of the component's class. */
  name: string;
  /** Values by field name; missing fields keep their initial values. */
  component: object;
}
