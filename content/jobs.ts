import type { ResourceFile } from "../src/engine/ResourceList";

/** Something that the build makes; made again only when its family's sources or this description changed. */
export interface Job {
    /** The folder under content/ whose `make.ts` does it, such as "art/figures". */
    family: string;
    /** Unique within the family, such as "ROLE_SKIN101". */
    key: string;
    /** Resource groups that load it; none for what is loaded by itself, such as sounds. Small pictures and data of the same groups come in one file. */
    groups: string[];
    /** The groups above bring only its data; the pictures come with these, or else when they are first shown. */
    later?: string[];
    /** Plain data: all that `make` needs to know. */
    arg: unknown;
    /** Made only when its family is asked for, such as by the server while it already runs. */
    background?: boolean;
}

/** A file for the resource root, with its entry of the resource list. */
export interface Made {
    /** Relative to the resource root, such as "role/ROLE_SKIN101.png". */
    file: string;
    data: Uint8Array;
    /** Without `url`, which the pipeline adds; none for files that are found by their path, such as sounds. */
    entry?: { key: string } & Without<ResourceFile, "url">;
    /** A small picture at double density (PNG) that shares a sheet with others of its groups; never for pictures that are tiled. */
    shared?: boolean;
}

type Without<T, K extends PropertyKey> = T extends unknown ? Omit<T, K> : never;

/** What `make.ts` of a family exports. */
export interface Maker {
    make(job: Job): Promise<Made[]>;
    /** The same files with their entries at once, but empty data for what tests need no more of than its size. Without it they wait for `make`. */
    outline?(job: Job): Made[];
}
