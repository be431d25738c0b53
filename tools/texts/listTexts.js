import * as ts from "typescript/ast";
import { API } from "typescript/sync";

/** @typedef {import("typescript/ast").Node} Node */

/**
 * What is looked for in an expression: a text, or one in a list or table that the expression gives.
 *
 * @typedef {object} Search
 * @property {readonly (number | "each")[]} place The way into lists and tables, from the outside in.
 * @property {string} [joinedWith] Stands between the paragraphs of a list that becomes one text.
 * @property {string} [without] What an English name loses first, as a pattern.
 * @property {readonly number[]} [calls] The calls through which the search went into functions, the innermost last:
 *   only what they hand over counts, not what others do.
 */

const methodsThatGiveTheList = new Set(["filter", "slice", "toSorted", "toReversed"]);
const methodsThatGiveOne = new Set(["find", "findLast", "at", "flat", "reduce"]);

/**
 * A part of the piece of code, when its kind has one.
 * @param {Node | undefined} node @param {"name" | "body" | "initializer" | "expression"} part
 */
function partOf(node, part) {
  return /** @type {Partial<Record<string, Node>> | undefined} */ (/** @type {unknown} */ (node))?.[part];
}

/**
 * Every text that the game translates: whatever reaches `translateText`, followed back through names, properties and
 * calls to where it is written. Throws when one is put together on the way: no translator could work with its pieces.
 */
export function listTexts() {
  const folder = process.cwd().replaceAll("\\", "/");
  const api = new API({ cwd: folder });
  const [project] = api.createSnapshot({ openProjects: [`${folder}/tsconfig.json`] }).getProjects();
  if (!project) throw new Error("There is no tsconfig.json.");
  const { program, checker, languageService } = project;
  /** @type {Set<string>} */
  const texts = new Set();
  /** @type {Set<string>} */
  const visited = new Set();
  /** @type {string[]} */
  const unclear = [];
  /** @type {{ readonly body: Node, readonly call: import("typescript/ast").CallExpression }[]} */
  const enteredCalls = [];

  /** @param {Node} node */
  function complainOf(node) {
    // What is translated already isn't looked up again.
    if (node.getText().includes("translateText(")) return;
    const source = node.getSourceFile();
    const line = source.text.slice(0, node.getStart()).split("\n").length;
    unclear.push(`${source.fileName.replace(`${folder}/`, "")}:${line}: ${node.getText()}`);
  }

  /** Whether this is new. @param {Node} node @param {Search} search @param {string} [what] */
  function visit(node, search, what = "") {
    const place = [node.getSourceFile().fileName, node.pos, node.end, node.kind];
    return visited.size < visited.add(JSON.stringify([...place, search, what])).size;
  }

  /** Wherever the game names the same thing. @param {Node} name */
  function referencesOf(name) {
    const found = languageService.getReferencedSymbolsForNode(name, name.getStart());
    return found
      .flatMap(({ references }) => references.map((reference) => reference.resolve()))
      .filter((node) => node !== undefined)
      .filter((node) => /\/src\/.*(?<!\.test)\.tsx?$/.test(node.getSourceFile().fileName));
  }

  /** @param {Node | undefined} node @param {Search} search */
  function follow(node, search) {
    if (!node || !visit(node, search)) return;
    const [step, ...place] = search.place;
    if (ts.isStringLiteralLikeNode(node)) {
      if (step === undefined) texts.add(node.text.replace(new RegExp(search.without ?? "^"), ""));
    } else if (ts.isConditionalExpression(node)) {
      follow(node.whenTrue, search);
      follow(node.whenFalse, search);
    } else if (ts.isBinaryExpression(node) && node.operatorToken.kind !== ts.SyntaxKind.PlusToken) {
      if (node.operatorToken.kind !== ts.SyntaxKind.AmpersandAmpersandToken) follow(node.left, search);
      follow(node.right, search);
    } else if (ts.isArrayLiteralExpression(node)) {
      if (step === undefined && search.joinedWith) {
        texts.add(
          node.elements.map((part) => (ts.isStringLiteral(part) ? part.text : "")).join(search.joinedWith),
        );
      }
      for (const [index, part] of node.elements.entries()) {
        if (ts.isSpreadElement(part)) follow(part.expression, search);
        else if (step === "each" || step === index) follow(part, { ...search, place });
      }
    } else if (ts.isObjectLiteralExpression(node)) {
      for (const part of node.properties) {
        if (ts.isPropertyAssignment(part)) follow(part.initializer, { ...search, place });
        else if (ts.isSpreadAssignment(part)) follow(part.expression, search);
      }
    } else if (ts.isElementAccessExpression(node)) {
      const { argumentExpression: index } = node;
      const first = ts.isNumericLiteral(index) ? Number(index.text) : "each";
      follow(node.expression, { ...search, place: [first, ...search.place] });
    } else if (ts.isPropertyAccessExpression(node)) followName(node.name, search);
    else if (ts.isIdentifier(node)) followName(node, search);
    else if (ts.isCallExpression(node)) followCall(node, search);
    else if (ts.isNewExpression(node)) follow(node.arguments?.[0], search);
    else if (partOf(node, "expression")) follow(partOf(node, "expression"), search);
    else if (!ts.isNumericLiteral(node)) complainOf(node);
  }

  /** Whatever is written into what bears the name. @param {Node} name @param {Search} search */
  function followName(name, search) {
    const references = referencesOf(name);
    if (!references[0] || !visit(references[0], search, "by name")) return;
    for (const reference of references) {
      const named = reference.parent;
      if (partOf(named, "name") !== reference) continue;
      if (ts.isPropertyAssignment(named) || ts.isJsxAttribute(named)) {
        follow(named.initializer, { ...search, calls: undefined });
      } else if (ts.isShorthandPropertyAssignment(named)) {
        followSymbol(checker.getShorthandAssignmentValueSymbol(named), search);
      } else followBinding(named, search);
    }
  }

  /** @param {import("typescript/sync").Symbol | undefined} symbol @param {Search} search */
  function followSymbol(symbol, search) {
    for (const declaration of symbol?.declarations ?? []) {
      const name = partOf(declaration.resolve(), "name");
      if (name) followName(name, search);
    }
  }

  /** Whatever a variable, a parameter or a part of them gets. @param {Node} binding @param {Search} search */
  function followBinding(binding, search) {
    follow(partOf(binding, "initializer"), search);
    if (ts.isVariableDeclaration(binding)) {
      const loop = binding.parent.parent;
      if (ts.isForOfStatement(loop)) followElements(loop.expression, search);
    } else if (ts.isParameterDeclaration(binding)) followArguments(binding, search);
    else if (ts.isBindingElement(binding)) {
      const pattern = binding.parent;
      if (ts.isObjectBindingPattern(pattern)) {
        const name = (binding.propertyName ?? binding.name)?.getText() ?? "";
        followSymbol(checker.getPropertyOfType(checker.getTypeAtLocation(pattern), name), search);
      } else if (ts.isArrayBindingPattern(pattern)) {
        const place = [pattern.elements.indexOf(binding), ...search.place];
        followBinding(pattern.parent, { ...search, place });
      }
    }
  }

  /** @param {Node | undefined} list @param {Search} search */
  function followElements(list, search) {
    follow(list, { ...search, place: ["each", ...search.place] });
  }

  /** @param {import("typescript/ast").ParameterDeclaration} parameter @param {Search} search */
  function followArguments(parameter, search) {
    const called = /** @type {import("typescript/ast").FunctionDeclaration} */ (parameter.parent);
    const index = called.parameters.indexOf(parameter);
    const calls = search.calls ?? [];
    const entry = calls.findLastIndex((number) => enteredCalls[number]?.body === partOf(called, "body"));
    if (entry >= 0) {
      const given = enteredCalls[calls[entry] ?? -1]?.call.arguments[index];
      return follow(given, { ...search, calls: calls.slice(0, entry) });
    }
    const name = called.name ?? partOf(called.parent, "name");
    const uses = name ? referencesOf(name) : [called];
    for (const use of uses) {
      const callee = ts.isPropertyAccessExpression(use.parent) ? use.parent : use;
      const call = callee.parent;
      if (!ts.isCallExpression(call)) continue;
      if (call.expression === callee) follow(call.arguments[index], search);
      // A method of a list hands its elements to the function.
      else if (ts.isPropertyAccessExpression(call.expression))
        followElements(call.expression.expression, search);
    }
  }

  /** What a call gives. @param {import("typescript/ast").CallExpression} call @param {Search} search */
  function followCall(call, search) {
    const { expression: callee, arguments: given } = call;
    const [first] = given;
    if (callee.getText() === "translateText") return;
    if (/^use(Game|Clock|Memo)$/.test(callee.getText()) && first) return followResult(first, search);
    if (ts.isPropertyAccessExpression(callee)) {
      const { expression: owner, name } = callee;
      const [step, value, ...place] = search.place;
      const said = first?.getText() ?? "";
      if (methodsThatGiveTheList.has(name.text)) return follow(owner, search);
      if (methodsThatGiveOne.has(name.text)) return followElements(owner, search);
      if (name.text === "get") return follow(owner, { ...search, place: ["each", 1, ...search.place] });
      if (name.text === "values") return follow(first, search);
      if (name.text === "entries" && value === 1)
        return follow(first, { ...search, place: ["each", ...place] });
      if (name.text === "map" && step === "each" && first) {
        return followResult(first, { ...search, place: search.place.slice(1) });
      }
      if (name.text === "join") return follow(owner, { ...search, joinedWith: JSON.parse(said) });
      if (name.text === "replace") return follow(owner, { ...search, without: said.slice(1, -1) });
    }
    followResult(callee, search, call);
  }

  /**
   * What a function of the game returns, to this call if there is one.
   * @param {Node} callee @param {Search} search @param {import("typescript/ast").CallExpression} [call]
   */
  function followResult(callee, search, call) {
    const name = ts.isPropertyAccessExpression(callee) ? callee.name : callee;
    const body = [callee, ...referencesOf(name).map(({ parent }) => parent)]
      .map((part) => partOf(part, "body") ?? partOf(partOf(part, "initializer"), "body"))
      .find(Boolean);
    if (!body) return complainOf(callee.parent);
    const known = enteredCalls.findIndex((entered) => entered.call === call);
    const number = known >= 0 ? known : enteredCalls.length;
    if (call && known < 0) enteredCalls.push({ body, call });
    const inside = call ? { ...search, calls: [...(search.calls ?? []), number] } : search;
    // A function that calls itself gives nothing else the second time.
    if (search.calls?.includes(number)) return;
    if (!ts.isBlock(body)) return follow(body, inside);
    const followReturns = (/** @type {Node} */ part) => {
      if (ts.isReturnStatement(part)) follow(part.expression, inside);
      else if (!partOf(part, "body")) part.forEachChild(followReturns);
    };
    body.forEachChild(followReturns);
  }

  program.getSourceFile(`${folder}/src/text/translate.ts`)?.forEachChild((part) => {
    if (!ts.isFunctionDeclaration(part) || part.name?.text !== "translateText") return;
    followArguments(/** @type {import("typescript/ast").ParameterDeclaration} */ (part.parameters[0]), {
      place: [],
    });
  });
  api.close();
  if (unclear.length > 0)
    throw new Error(
      `These texts are put together, or can't be followed to where they are written:\n${unclear.join("\n")}`,
    );
  // Languages write their percentages in their own ways.
  return [...texts].filter((text) => /[\p{L}%]/u.test(text));
}
