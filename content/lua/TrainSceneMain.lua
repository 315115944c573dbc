-- What scripts share when the map runs alone, without the rest of the game
require "Program"
require "Screens"
require "Calls"
require "Texts"

return 1
