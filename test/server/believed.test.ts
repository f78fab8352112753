/*
 * Plays each kind of fight one step past the limit that mostOf gives for a lord's age, and expects
 * that a player as strong as the measured fastest lord does not win it with all three chances. Age
 * becomes the limit through grownLevel and floor becomes the player's level through hellLevel, so
 * the pairs in the table tie the two together.
 */
import { expect, test } from "vitest";
import { hellLevel } from "../../content/tables/curves";
import { mostOf } from "../../server/boards/extras";
import { HOUR } from "../../server/days";
import { grownLevel } from "../../server/lords/grownLevel";
import { Rules } from "../../server/Rules";
import { Dungeon } from "../../src/config/ids/Dungeon";
import { Location } from "../../src/core/scene/Location";
import type { DXC_FubenVO } from "../../src/model/fuben/DXC_FubenVO";
import { FubenProxy } from "../../src/model/fuben/FubenProxy";
import { playFloor } from "../mission/floor";
import { playAmbush } from "../mode/fjz/ambush";
import { playDungeon } from "../mode/fuben/dungeon";
import { seed } from "../worlds/arena";
import { fieldForAll } from "../worlds/forAll";
import { startPlayer } from "../worlds/player";

const game = fieldForAll();
const rules = Rules.load(["public"]);

const FIGHTS = {
    hell: (floor: number, chance: number) => playFloor(game, floor, chance),
    fuben_fjz: (stage: number, chance: number) => playAmbush(game, stage, chance),
    fuben_dxc(layer: number, chance: number) {
        // playDungeon is not told the layer, so the layer has to be made active before it starts.
        (FubenProxy.instance.getVO(Dungeon.DXC) as DXC_FubenVO).activeLayer(layer);
        return playDungeon(game, Location.DXC, 1, chance);
    },
};

/** Measured were the floors of the tower that the fastest lords had won at this age. */
test.each([
    { hours: 4, floor: 36 },
    { hours: 24, floor: 41 },
    { hours: 96, floor: 50 },
])("the boards believe all that the fastest lord can win in $hours hours", ({ hours, floor }) => {
    for (const [board, fight] of Object.entries(FIGHTS)) {
        const kind = board as keyof typeof FIGHTS;
        const next = 1 + mostOf(rules, kind, grownLevel(hours * HOUR));
        // Without a level mostOf gives the bound regardless of age; a step past that is not
        // played.
        if (next > mostOf(rules, kind)) continue;
        seed(1);
        startPlayer(hellLevel(floor));
        // luck alone may win one
        expect(
            [1, 2, 3].every(chance => fight(next, chance).won),
            `${kind} ${next}`,
        ).toBe(false);
    }
});
