/** Animals that stay with the camp, each once: `Pet(Goat+1)`, `Pet(Goat-1)`. */

import { ConditionMgr } from "../language/ConditionMgr";
import { splitAtEach } from "../language/text";
import { theRun } from "../run/now";
import { Call } from "../words";
import { times } from "./changing";
import { effect } from "./effect";

function AddPet(id: string) {
  const pets = theRun().main.petList;
  if (pets && !pets.includes(id)) pets.push(id);
}
function SubPet(id: string) {
  const { main } = theRun();
  main.petList = main.petList.filter((pet) => pet !== id);
}

export const PetFunction = {
  ...effect(Call.Pet, ({ funStr }) => {
    for (const { sign, key, value } of splitAtEach(funStr, ["-", "+"]))
      times(ConditionMgr.GetDynamicValue(value), () => (sign === "+" ? AddPet : SubPet)(key));
  }),
  AddPet,
  SubPet,
};
