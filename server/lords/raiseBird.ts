/*
 * Loads a bird's record into a BirdVO and pulls each value into the range its row allows, so that
 * the text and level returned fit the tables.
 */
import { BirdProxy } from "../../src/model/bird/BirdProxy";
import { BirdVO } from "../../src/model/bird/BirdVO";
import { numbers, type Rules } from "../Rules";
import { playByRules } from "./playByRules";
import { fit } from "./raise";

/** A bird with its attributes limited to what its kind allows; null for an unknown kind. */
export const raiseBird = (rules: Rules, record: string): { record: string; level: number } | null =>
    playByRules(rules, () => {
        const values = numbers(record);
        const row = BirdProxy.instance.getInfo(values[0]);
        if (!row) return null;
        const bird = new BirdVO(row);
        bird.loadData = values;
        fit(bird.quality, row.growArr.length - 1);
        fit(bird.level, row.maxLevel, 1);
        // Built after quality is limited, because quality picks the grow range: with five entries
        // in growArr, a quality of 9 has become 4 by now, the last valid index.
        const bounds = [
            [bird.grow, row.growArr[bird.quality.v]],
            [bird.baseHP, row.hp],
            [bird.baseATK, row.attack],
            [bird.baseDEF, row.defense],
            [bird.miss, row.miss],
            [bird.crit, row.crit],
            [bird.bei, row.bei],
            [bird.rof, row.rof],
        ] as const;
        for (const [cell, range] of bounds) fit(cell, range.max, range.min);
        // Comes after the limits and before curHP is capped by hp.
        bird.updateAtt();
        fit(bird.curHP, bird.hp.v);
        return { record: bird.saveData, level: bird.level.v };
    });
