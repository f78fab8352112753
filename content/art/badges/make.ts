import type { Job, Made } from "../../jobs";
import { round } from "../interface/buttons";
import { drawn, outlined } from "../interface/drawn";
import type { Picture } from "../interface/picture";
import { sign } from "../signs";

function picture(key: string): Picture {
    const [kind, size, face, name] = key.split(" ");
    const w = Number(size);
    return kind === "ROUND"
        ? round(name, face as Parameters<typeof round>[1], w)
        : { w, h: w, draw: () => sign(face, w * 0.05, w * 0.04, w * 0.9) };
}

export const make = (job: Job): Promise<Made[]> => drawn(job.key, picture(job.key));
export const outline = (job: Job): Made[] => outlined(job.key, picture(job.key));
