import type { Texture } from "pixi.js";
import type { ClipData } from "../../engine/ClipData";
import { ClipFactory } from "../../engine/ClipFactory";
import { type ParticleSettings, Particles } from "../../engine/Particles";
import { Resources } from "../../engine/Resources";
import { single } from "../../engine/single";
import { AssetLoader } from "./AssetLoader";
import type { TipGroup } from "./TipGroup";

class Factories extends Map<string, ClipFactory> {}

/** Pictures that no group brings and that are kept between scenes, in megabytes of pixels; compressed they take a small part of that. */
const KEPT = 160;

/** Groups of resources and the animations in them; what is not loaded yet is null. */
export class AssetDict {
    static isLoaded(group: TipGroup): boolean {
        if (group.parts) Resources.createGroup(group.name, [...group.parts]);
        return Resources.isGroupLoaded(group.name);
    }

    /** Calls back at once when the group is there, else behind a loading panel. */
    static checkGroup(group: TipGroup, callback: () => void, owner: unknown = null, alpha = 0.3): void {
        if (AssetDict.isLoaded(group)) callback.call(owner);
        else new AssetLoader().load(group, callback, owner, alpha, true);
    }

    /** The atlas's first clip. */
    static getAni(name: string): ClipData | null {
        return AssetDict.getFac(name)?.clip() ?? null;
    }

    static getFac(name: string): ClipFactory | null {
        const factories = single(Factories);
        const factory = factories.get(name) ?? ClipFactory.of(name);
        if (factory) factories.set(name, factory);
        return factory;
    }

    /** Forgets pictures beyond `KEPT`; called between scenes. */
    static tidy(): void {
        const factories = single(Factories);
        for (const key of Resources.trim(KEPT)) factories.delete(key.replace(/_png$/, ""));
    }

    static getWalkerAni(id: number): ClipData | null {
        return AssetDict.getFac("SEQ_NPC")?.clip(`npc${id}`) ?? null;
    }
    static getBulletFac(id: number): ClipFactory | null {
        return AssetDict.getFac(`BULLET_SKIN${id}`);
    }
    static getRoleFac(id: number): ClipFactory | null {
        return AssetDict.getFac(`ROLE_SKIN${id}`);
    }
    static getBirdFac(id: number): ClipFactory | null {
        return AssetDict.getFac(`BIRD_SKIN${id}`);
    }
    static getBuffSeq(name: string): ClipData | null {
        return AssetDict.getFac("SEQ_BUFF")?.clip(name) ?? null;
    }
    static getHitSeq(name: string): ClipData | null {
        return AssetDict.getFac("SEQ_HIT")?.clip(name) ?? null;
    }
    static getRoleFrame(skinID: number, name: string): ClipData | null {
        return AssetDict.getRoleFac(skinID)?.clip(name) ?? null;
    }

    static createParticle(name: string): Particles {
        const texture = Resources.getRes<Texture>(`${name}_png`);
        const settings = Resources.getRes<ParticleSettings>(`${name}_json`);
        if (!texture || !settings) throw new Error(`particles "${name}" are not loaded`);
        return new Particles(texture, settings);
    }
}
