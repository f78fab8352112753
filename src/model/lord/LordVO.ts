import { DefineData } from "../../config/DefineData";
import { snum } from "../../core/snum";
import { gainExp } from "../hero/gainExp";
import type { HeroRecord } from "../hero/HeroGameVO";
import { levelExp } from "../hero/levelExp";
import { VipProxy } from "../pay/VipProxy";
import { Pet_Data_Handler } from "../pet/Pet_Data_Handler";
import { Fashion_Data_Handler } from "./Fashion_Data_Handler";
import { Gong_Data_Handler } from "./Gong_Data_Handler";
import { Hero_Data_Handler } from "./Hero_Data_Handler";
import { Karma_Data_Handler } from "./Karma_Data_Handler";
import { Npc_Data_Handler } from "./Npc_Data_Handler";
import { Talent_Data_Handler } from "./Talent_Data_Handler";

/** A saved lord; the server answers with the same record for a rival. */
export interface LordRecord {
    /** Level, talent points, experience and VIP level; the last is only read by other players. */
    base: number[];
    hero: HeroRecord[];
    karma: string | null;
    npc: string;
    talent: string;
    gongfa: string | null;
    pet: Pet_Data_Handler["saveData"];
    fashion: string;
    union: number;
}

/** A lord with his heroes, pets and bonuses: the player, or a rival read from his record. */
export class LordVO {
    readonly level = new snum(1);
    /** Unspent talent points. */
    readonly curDot = new snum(1);
    readonly curExp = new snum();
    readonly hero = new Hero_Data_Handler(this);
    readonly karma = new Karma_Data_Handler();
    readonly npc = new Npc_Data_Handler();
    readonly pet = new Pet_Data_Handler();
    readonly talent = new Talent_Data_Handler(this);
    readonly gongfa = new Gong_Data_Handler();
    readonly fashion = new Fashion_Data_Handler();
    /** Guild skills count only while the lord is in a guild. */
    isUnion = false;

    /** True when a level was gained. */
    addExp(exp: number): boolean {
        const gained = gainExp(this, exp);
        this.curDot.add(gained);
        return gained > 0;
    }

    get totalExp(): number {
        return Math.floor(0.55 * levelExp(this.level.v));
    }

    get isMaxLevel(): boolean {
        return this.level.v >= DefineData.LORD_MAX_LEVEL.v;
    }

    get saveData(): LordRecord {
        return {
            base: [this.level.v, this.curDot.v, this.curExp.v, VipProxy.instance.level.v],
            hero: this.hero.saveData,
            karma: this.karma.saveData,
            npc: this.npc.saveData,
            talent: this.talent.saveData,
            gongfa: this.gongfa.saveData,
            pet: this.pet.saveData,
            fashion: this.fashion.saveData,
            union: this.isUnion ? 1 : 0,
        };
    }

    set loadData(record: Partial<LordRecord>) {
        const { base, hero, karma, npc, talent, gongfa, pet, fashion, union } = record;
        if (base) [this.level, this.curDot, this.curExp].forEach((cell, i) => void cell.setv(base[i]));
        this.hero.loadData = hero;
        this.karma.loadData = karma;
        this.npc.loadData = npc;
        this.talent.loadData = talent;
        this.gongfa.loadData = gongfa;
        if (pet) this.pet.loadData = pet;
        this.fashion.loadData = fashion;
        if (union != null) this.isUnion = union >= 1;
        this.hero.updateAtt();
    }
}
