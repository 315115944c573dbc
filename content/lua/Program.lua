-- The way to the program

-- One of its managers; nil for one that isn't there, if that may be
function Manager(name, mayBeMissing) return CS.CBus.Instance:GetManager(name, mayBeMissing or false) end

-- Opens and closes panels
function Panels() return Manager("UIManager") end
