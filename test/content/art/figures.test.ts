import { expect, test } from "vitest";
import { ALL_SKINS, skinFacts } from "../../../content/art/figures/facts";
import { jobs } from "../../../content/art/figures/jobs";
import { outline } from "../../../content/art/figures/make";
import { rigOf } from "../../../content/art/figures/rig";
import type { ClipAtlas } from "../../../src/engine/ResourceList";

const atlases = new Map<string, ClipAtlas>(
    jobs()
        .flatMap(job => outline(job))
        .filter(({ file }) => file.endsWith(".json"))
        .map(({ entry, data }) => [entry!.key, JSON.parse(Buffer.from(data).toString())]),
);

test("every skin's blow falls inside its attack clip, on both sides of the field", () => {
    const faults = [...skinFacts].filter(([id, { frame, red }]) => {
        const clips = (atlases.get(`ROLE_SKIN${id}_json`) ?? atlases.get(`ROLE_SKIN${id}_2_json`))?.clips ?? {};
        return (red ? ["attack0", "attack1"] : ["attack0"]).some(name => !(frame > 1 && frame < (clips[name]?.length ?? 0)));
    });
    expect(faults).toEqual([]);
});

test("every figure can be drawn in every action, from known parts and colours only", () => {
    for (const { id, name, look } of ALL_SKINS)
        for (const action of ["stand", "move", "attack", "dead", "win"] as const)
            expect(rigOf(look).draw(action, 0.5, 6), `${id} ${name} ${action}`).not.toMatch(/NaN|undefined|null/);
});
