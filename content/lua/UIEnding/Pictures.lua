-- The pictures of each film, one after the other: the number of their lines, and where the text is placed. Each layer has the position of its
-- middle relative to that of the screen, and how far it moves to either side.
local home = {
  { name = "letters", lines = 2, at = { 60, 250 }, layers = { Sky = { 0, 0, 0 }, Far = { 0, -155, 16 }, Middle = { 0, -40, 32 }, Figures = { 0, 230, 56 }, Near = { 0, -320, 76 } } },
  { name = "kettle", lines = 2, at = { 0, -478 }, layers = { Sky = { 0, 0, 0 }, Far = { 0, 30, 76 }, Middle = { 0, 0, 12 }, Figures = { 0, -200, 20 }, Near = { 0, -190, 30 } } },
  { name = "saltlamp", lines = 2, at = { 520, 330 }, layers = { Sky = { 0, 0, 0 }, Far = { 0, -5, 12 }, Middle = { 0, 0, 24 }, Figures = { 0, -220, 56 }, Near = { 0, -390, 76 } } },
  { name = "first_letter", lines = 3, at = { 560, 330 }, layers = { Sky = { 0, 0, 0 }, Far = { 0, -60, 16 }, Middle = { 0, 0, 30 }, Figures = { 70, -150, 44 }, Near = { 0, -470, 76 } } },
}

local deepcut = {
  { name = "deepcut", lines = 2, at = { 0, 400 }, layers = { Sky = { 0, 0, 0 }, Far = { 0, 100, 12 }, Middle = { 0, -260, 24 }, Figures = { -160, -135, 44 }, Near = { 0, -300, 76 } } },
}

return { ["UI/Ending/Ending"] = home, deepcut = deepcut }
