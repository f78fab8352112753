import type { ResourceFile } from "../src/engine/ResourceList";

/** Something that the build makes; made again only when its family's sources or this description changed. */
export interface Job {
    /** The folder under content/ whose `make.ts` does it, such as "art/figures". */
    family: string;
    /** Unique within the family, such as "ROLE_SKIN101". */
    key: string;
    /** Resource groups that load it; none for files loaded by their path, such as sounds. Small files of the same groups are joined. */
    groups: string[];
    /** Groups that load its pictures, so that the groups above only load its data; if empty, pictures load when they are first shown. */
    later?: string[];
    /** Plain data: all that `make` needs to know. */
    arg: unknown;
    /** Left out of normal builds and made only when its family is requested, as the server does while it runs. */
    background?: boolean;
}

/** A file for the resource root, with its entry of the resource list. */
export interface Made {
    /** Relative to the resource root, such as "role/ROLE_SKIN101.png". */
    file: string;
    data: Uint8Array;
    /** Without `url`, which the pipeline adds; none for files that are found by their path, such as sounds. */
    entry?: { key: string } & Without<ResourceFile, "url">;
    /** For small PNGs at double density: packed into a sprite sheet with others of its groups. Never for pictures that are tiled. */
    shared?: boolean;
}

type Without<T, K extends PropertyKey> = T extends unknown ? Omit<T, K> : never;

/** What `make.ts` of a family exports. */
export interface Maker {
    make(job: Job): Promise<Made[]>;
    /** The same files and entries without drawing: `data` may be empty, as tests only need sizes. If missing, `make` is called. */
    outline?(job: Job): Made[];
}
