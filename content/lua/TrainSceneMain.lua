-- What scripts share when the map runs without the game around it
require "Program"
require "Screens"
require "Calls"
require "Texts"

return 1
