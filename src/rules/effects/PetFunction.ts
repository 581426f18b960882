/** `Pet(Goat+1)`, `Pet(Goat-1)`: adds or removes a pet. The camp has each pet only once. */
import { ConditionMgr } from "../language/ConditionMgr";
import { splitAtEach } from "../language/text";
import { theRun } from "../run/now";
import { Call } from "../words";
import { repeat } from "./changing";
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
      repeat(ConditionMgr.GetDynamicValue(value), () => (sign === "+" ? AddPet : SubPet)(key));
  }),
  AddPet,
  SubPet,
};
