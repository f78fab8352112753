import { createServer } from "vite";
import { expect, test } from "vitest";
import { openPage } from "../page";

test("nodes turn white and grey in the batch that draws everything", async () => {
    const vite = await createServer({ configFile: false, logLevel: "error", server: { port: 0 } });
    const browser = await openPage();
    try {
        await vite.listen();
        const page = await browser.newPage();
        await page.route("**/blank", route => route.fulfill({ contentType: "text/html", body: "" }));
        await page.goto(`${vite.resolvedUrls!.local[0]}blank`);
        const seen: number[][] = await page.evaluate('import("/test/engine/pixels.ts").then(module => module.colours())');
        const near = (value: number, wanted: number) => Math.abs(value - wanted) < 4;
        const wanted = [
            [255, 0, 0],
            [255, 255, 255],
            [255, 128, 128],
            [77, 77, 77],
        ];
        expect(seen.map((colour, i) => colour.every((value, j) => near(value, wanted[i][j])) || colour)).toEqual([true, true, true, true]);
    } finally {
        await browser.close();
        await vite.close();
    }
});
