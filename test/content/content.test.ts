import { expect, test } from "vitest";
import { checkContent } from "../../content/check/checkContent";

test("the content is whole", async () => {
    expect(await checkContent()).toEqual([]);
});
