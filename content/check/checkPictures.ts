import { jobs as badges } from "../art/badges/jobs";
import { badge } from "../art/badges/pictures";
import type { Picture } from "../art/interface/picture";

/** All drawn pictures by resource key; those of the badges come from the keys in skins. */
const files = import.meta.glob<Record<string, Record<string, Picture>>>(["../art/*/pictures.ts", "!../art/badges/*"], { eager: true });

/** Pictures that cannot be drawn, such as icons whose name no icon set has. */
export async function checkPictures(): Promise<string[]> {
    const pictures = Object.values(files).flatMap(file => Object.values(file).flatMap(Object.entries<Picture>));
    for (const { key } of await badges()) pictures.push([key, badge(key)]);
    return pictures.flatMap(([key, picture]) => {
        try {
            picture.draw();
            return [];
        } catch (error) {
            return [`picture ${key}: ${(error as Error).message}`];
        }
    });
}
